using System.Reflection;

namespace Trovano;

public interface ISpecialEventBaseSettingsProcessor
{
    bool CanHandle(IGenericSeasonalEventSpecialEventBaseSettings settings);
    Type GetComponentType();
    string GetPrefabPath();
    SpecialEventBase ApplySettings(SpecialEventBase controller, IGenericSeasonalEventSpecialEventBaseSettings settings);
}

/// <summary>Carries the values of settings into the fields of the same name of a controller. What is left out stays as the template has it.</summary>
/// <param name="prepare">Makes the values ready: pictures are loaded, and so on.</param>
public sealed class SpecialEventSettingsProcessor<TSpecialEventBase, TSettings>(string path, Func<TSettings, object> prepare) : ISpecialEventBaseSettingsProcessor
    where TSpecialEventBase : SpecialEventBase where TSettings : class, IGenericSeasonalEventSpecialEventBaseSettings
{
    public bool CanHandle(IGenericSeasonalEventSpecialEventBaseSettings settings) => settings is TSettings;
    public Type GetComponentType() => typeof(TSpecialEventBase);
    public string GetPrefabPath() => path;

    public SpecialEventBase ApplySettings(SpecialEventBase controller, IGenericSeasonalEventSpecialEventBaseSettings settings)
    {
        if (settings is not TSettings told || controller is not TSpecialEventBase) return controller;
        object ready = prepare(told);
        foreach (var value in ready.GetType().GetProperties())
        {
            if (value.GetValue(ready) is not { } given) continue;
            var field = typeof(TSpecialEventBase).GetField(value.Name, BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic);
            // A number that may be left out fits a plain one.
            if (field?.FieldType == (Nullable.GetUnderlyingType(value.PropertyType) ?? value.PropertyType)) field.SetValue(controller, given);
        }
        return controller;
    }
}
