/*
 * Makes the growth fund reachable through one shared Instance.
 */
namespace Trovano;

public sealed class GrowthFundManager : Singleton<GrowthFundManager>;
