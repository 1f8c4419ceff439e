/*
 * MAPSCREEN is what currentState reports for INTERACTABLE while the map is open.
 */
namespace Trovano;

public enum ZooAirshipState { UNLOADED, INTERACTABLE, CRUISE, UPGRADING, TRANSITION_IN, MAPSCREEN }
