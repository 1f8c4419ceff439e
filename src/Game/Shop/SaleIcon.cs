using System.Text.Json.Serialization;

namespace Trovano;

/// <summary>The picture on the button of the offers, which changes after some hours.</summary>
public sealed class SaleIcon
{
    const int Tags = 5;

    [JsonPropertyName("open"), JsonConverter(typeof(CustomBooleanJsonConverter))]
    public bool IsOpen = true;

    /// <summary>The numbers of the pictures in the order in which they are shown. Without it all of them are shown in turn.</summary>
    public int[]? order;

    /// <summary>How many hours each picture stays.</summary>
    public int interval = 24;

    /// <summary>The picture for this moment. Null leaves the button as it is.</summary>
    /// <param name="localSeconds">Seconds by the player's own clock.</param>
    internal Sprite? Of(long localSeconds) => IsOpen ? Resources.Load<Sprite>($"Ostrix/Textures/Sale/SaleIcon/{NumberAt(localSeconds)}") : null;

    internal int NumberAt(long localSeconds)
    {
        long turn = interval < 1 ? 0 : localSeconds / SecondsIn.Hour / interval;
        return order is { Length: > 0 } ? order[turn % order.Length] : (int)(turn % Tags) + 1;
    }
}
