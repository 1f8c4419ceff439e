/*
 * Tells apart the making, destroying and reusing of pooled objects.
 */
namespace Trovano;

public enum PoolOperation { Create, Destroy, Recycle }
