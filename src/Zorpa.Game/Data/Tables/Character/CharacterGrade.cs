/*
 * Tables hold grades as these numbers, A = 0 to SS_PLUS = 3, so the order must stay.
 */
namespace Zorpa;

public enum CharacterGrade { A, S, SS, SS_PLUS }
