namespace Trovano;

/// <summary>The way to the saved game: <c>Cloud.Provider.Storage.Save()</c> after a change that matters.</summary>
public static class Cloud
{
    public static ICloudProvider Provider => CloudProvider.Instance;
}
