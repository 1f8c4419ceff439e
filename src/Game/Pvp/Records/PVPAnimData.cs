using System.Globalization;
using System.Text.Json.Serialization;

namespace Trovano;

/// <summary>What an animator was told: "T" is a trigger, "B0" or "B1" a switch, "I1500" a number in thousandths.</summary>
public struct PVPAnimData
{
    const char Trigger = 'T', Switch = 'B', Number = 'I';

    public int actionTime;
    public string param;

    char kind;
    int number;

    public PVPAnimData(string param) => (this.param, kind) = (param, Trigger);
    public PVPAnimData(string param, bool value) => (this.param, kind, number) = (param, Switch, value ? 1 : 0);
    public PVPAnimData(string param, int value) => (this.param, kind, number) = (param, Number, value);

    /// <summary>The text is only made for a file, and never during a ride.</summary>
    [JsonPropertyOrder(1)]
    public string value
    {
        readonly get => kind switch { Trigger => "T", Switch or Number => kind + number.ToString(CultureInfo.InvariantCulture), _ => "" };
        set
        {
            kind = value is "T" || value is [Switch or Number, ..] ? value[0] : default;
            _ = int.TryParse(value.AsSpan(Math.Min(1, value.Length)), CultureInfo.InvariantCulture, out number);
        }
    }

    [JsonIgnore] public readonly bool IsTrigger => kind == Trigger;
    [JsonIgnore] public readonly bool IsBool => kind == Switch;
    [JsonIgnore] public readonly bool IsInt => kind == Number;
    public readonly bool GetBool() => IsBool && number != 0;
    public readonly int GetInt() => IsInt ? number : 0;

    public readonly bool SaysTheSameAs(in PVPAnimData other) => (kind, number) == (other.kind, other.number);
}
