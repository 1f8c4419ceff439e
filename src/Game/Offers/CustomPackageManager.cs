/*
 * Provides a singleton that adds no members to its base.
 */
namespace Trovano;

public sealed class CustomPackageManager : Singleton<CustomPackageManager>;
