using System.Reflection;

namespace Trovano;

public interface ISpecialEventBaseSettingsProcessor
{
    bool CanHandle(IGenericSeasonalEventSpecialEventBaseSettings settings);
    Type GetComponentType();
    string GetPrefabPath();
    SpecialEventBase ApplySettings(SpecialEventBase controller, IGenericSeasonalEventSpecialEventBaseSettings settings);
}

/// <summary>Copies the values of settings into the controller's fields of the same names. Fields without a value stay as the template has them.</summary>
/// <param name="prepare">Makes the values ready for the controller, for example by loading pictures.</param>
public sealed class SpecialEventSettingsProcessor<TSpecialEventBase, TSettings>(string path, Func<TSettings, object> prepare)
    : ISpecialEventBaseSettingsProcessor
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
            // A number that may be left out in the settings fits a plain one in the controller.
            if (field?.FieldType == (Nullable.GetUnderlyingType(value.PropertyType) ?? value.PropertyType)) field.SetValue(controller, given);
        }
        return controller;
    }
}
