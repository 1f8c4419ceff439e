/*
 * ABTestManager compares the stored group with these numbers, so A must stay 1.
 */
namespace Trovano;

public enum ABGroupID { None, A, B, C, D, E }
