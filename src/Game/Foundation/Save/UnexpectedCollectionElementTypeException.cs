/*
 * Reports a saved item whose type differs from the one requested.
 */
namespace Trovano;

public sealed class UnexpectedCollectionElementTypeException(string key, DataType type)
    : Exception($"Unexpected type at index {key}, expected {type} ");
