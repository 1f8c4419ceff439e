using System.Text.Json.Serialization;

namespace Trovano;

/// <summary>The button of the offers wears another tag each day.</summary>
public sealed class SaleIcon
{
    const int Tags = 5;

    [JsonPropertyName("open")] public bool IsOpen = true;

    /// <summary>The numbers of the tags, one after another; all of them if none is named.</summary>
    public int[]? order;

    /// <summary>Hours for which one hangs there.</summary>
    public int interval = 24;

    /// <summary>None leaves the button as it is.</summary>
    /// <param name="localSeconds">By the player's own clock.</param>
    internal Sprite? Of(long localSeconds) => IsOpen ? Resources.Load<Sprite>($"Ostrix/Textures/Sale/SaleIcon/{NumberAt(localSeconds)}") : null;

    internal int NumberAt(long localSeconds)
    {
        long turn = interval < 1 ? 0 : localSeconds / SecondsIn.Hour / interval;
        return order is { Length: > 0 } ? order[turn % order.Length] : (int)(turn % Tags) + 1;
    }
}
