import type { Investor, Person } from './model.ts';

export function userRecord(person: Person) {
  const { id, username, email, name, mobile, gender, status, investor } = person;
  return { id, username, email, name, mobile, gender, status, investor: investor && investorRecord(investor) };
}

function investorRecord(investor: Investor) {
  return {
    id: investor.id,
    status: investor.status,
    digisign_status: investor.digisignStatus,
    contract_document_id: investor.contractDocumentId,
    loa_document_id: investor.letterDocumentId,
    completed: investor.status !== 'unverified',
    progress_count: { null_fields: [], percentage: 100 },
  };
}
