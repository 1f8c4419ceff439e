/*
 * Matched against each world's species to choose the worlds a ship carries.
 */
namespace Trovano;

public enum ZooAirshipType { REGULAR, SPACE, OCEAN }
