/*
 * Marks how an item's text is read; saves hold the names, not the numbers.
 */
namespace Trovano;

public enum DataType : short { Bool, Double, Float, Int, String, UInt }
