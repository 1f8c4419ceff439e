using static Trovano.PVPRecordUtils;

namespace Trovano;

// Records what the animators of the rider and the animals are told.
public sealed partial class PVPRecordController
{
    /// <summary>In milliseconds. The game changes the pace of the feet in nearly every frame, but for a ghost it is enough now and then.</summary>
    internal const int PaceApart = 250;

    public void SetPlayerTrigger(string trigger) => Tell(data?.playerData, new(trigger));
    public void SetPlayerBool(string param, bool value) => Tell(data?.playerData, new(param, value));

    static void Tell(PVPPlayerRecordData? rider, PVPAnimData told)
    {
        if (rider is not null) Add(rider.animData, rider.animValue, told);
    }

    public void SetAnimalTrigger(Animal animal, string trigger) => Tell(animal, new(trigger));
    public void SetAnimalBool(Animal animal, string param, bool value) => Tell(animal, new(param, value));

    public void SetAnimalFloat(Animal animal, string param, float value)
    {
        if (!known.TryGetValue(animal, out var entry)) return;
        if (!IsAtRest(value) && entry.animValue.TryGetValue(param, out var last) && Now - last.actionTime < PaceApart) return;
        Add(entry.animData, entry.animValue, new(param, FloatFixed(value)));
    }

    /// <summary>These values are always recorded, because none may follow. Otherwise a ghost would stay half rolled up, for example.</summary>
    internal static bool IsAtRest(float value) => value is 0 or 1;

    void Tell(Animal animal, PVPAnimData told)
    {
        if (known.TryGetValue(animal, out var entry)) Add(entry.animData, entry.animValue, told);
    }

    /// <summary>Triggers are recorded each time, but values only when they change.</summary>
    static void Add(List<PVPAnimData> events, Dictionary<string, PVPAnimData> values, PVPAnimData told)
    {
        told.actionTime = Now;
        if (!told.IsTrigger)
        {
            if (values.TryGetValue(told.param, out var last) && last.SaysTheSameAs(told)) return;
            values[told.param] = told;
        }
        events.Add(told);
    }
}
