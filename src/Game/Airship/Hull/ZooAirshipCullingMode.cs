/*
 * A pen is culled only if neither it nor its ship says NONE.
 */
namespace Trovano;

public enum ZooAirshipCullingMode { NONE, OFFSCREEN }
