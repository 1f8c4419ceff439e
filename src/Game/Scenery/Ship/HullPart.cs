/*
 * Tells HullMaker which part to make, and so its direction and length.
 */
namespace Trovano;

public enum HullPart { Stern, Section, Bow }
