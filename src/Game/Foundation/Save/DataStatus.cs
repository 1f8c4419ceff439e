namespace Trovano;

/// <summary>
/// What this installation knows of a save from the time when all players of a device shared one. The player may have chosen not to merge it.
/// </summary>
public enum DataStatusType { undefined, newer, older, olderMerged, olderLeft }

public static class DataStatus
{
    const string Key = "Ostrix_DataStatus";

    /// <summary>Decided at the first start and then remembered.</summary>
    public static void InitDataType()
    {
        if (GetDataType() == DataStatusType.undefined)
            UpdateDataType(Preferences.GetText(DataManager.DevStringKey).Length > 0 ? DataStatusType.older : DataStatusType.newer);
    }

    public static DataStatusType GetDataType(DataStatusType defaultValue = DataStatusType.undefined)
    {
        var status = (DataStatusType)Preferences.GetInt(Key, (int)defaultValue);
        return Enum.IsDefined(status) ? status : DataStatusType.undefined;
    }

    public static void UpdateDataType(DataStatusType type)
    {
        Preferences.SetInt(Key, (int)type);
        Preferences.Save();
    }

    public static bool IsDataType(DataStatusType type) => GetDataType() == type;
}
