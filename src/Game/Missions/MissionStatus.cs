/*
 * Names the stages of a mission, from being counted to being paid.
 */
namespace Trovano;

public enum MissionStatus { active, complete, rewarded }
