/*
 * An empty component, the type by which ShowPVPRuleDescUI opens its screen.
 */
namespace Trovano;

public sealed class PVPRuleDescUI : Component;
