namespace Trovano;

/// <summary>
/// Races against the recorded rides of other players. This also holds the player's account with the game's server, by which clans and
/// friends find him. Its parts are components on the same object.
/// </summary>
public sealed partial class PVPManager : Singleton<PVPManager>
{
    public const string IAP_PVP_5TIMES = "iap_pvp_5times", IAP_PVP_INFINITE = "iap_pvp_infinite";

    public PVPDataController data = null!;
    public PVPUIController ui = null!;
    public PVPNetController net = null!;
    public PVPBuffController buff = null!;

    public PVPRecordController? record;
    public PVPPlaybackController? playback;

    /// <summary>Empty until the server has answered.</summary>
    public PVPSeasonData seasonData = new();

    /// <summary>Empty until the player has logged in.</summary>
    public PVPUserData userData = new();

    /// <summary>The theme of all tracks during a race. No other theme is used then.</summary>
    public WorldThemeConfig? pvpTheme { get; private set; }

    public PVPSceneData? activeSceneData => data.activeSceneData;

    /// <summary>The lane on which the player starts. The rivals have the other three.</summary>
    public int track => DebugLockTrack >= 0 ? DebugLockTrack : data.track;

    [Template("Ostrix/Prefabs/Manager/PVP/PVPManager")]
    static GameObject Build()
    {
        var parts = new GameObject("PVPManager");
        var eye = parts.Add(new GameObject("pictureCamera") { On = false });
        var camera = eye.Add<Camera>();
        return parts.And<PVPManager>(m =>
        {
            (m.data, m.ui, m.net, m.buff) =
                (parts.Add<PVPDataController>(), parts.Add<PVPUIController>(), parts.Add<PVPNetController>(), parts.Add<PVPBuffController>());
            (m.record, m.playback) =
                (parts.Add<PVPRecordController>(r => r.pictureCamera = camera), parts.Add(new GameObject("ghosts")).Add<PVPPlaybackController>());
            AddClans(m, parts);
        });
    }

    public override void OnStart()
    {
        pvpTheme = Resources.Load<WorldThemeConfig>($"Ostrix/Prefabs/Theme/{RaceThings.Theme}WorldThemeConfig");
        GetSeasonConfig(null);
        RequrestTourNamentData();
    }

    /// <summary>Whether the player has an account with the game's server and is logged in.</summary>
    public bool IsEnable() => userData.gameUserId != "";

    static bool HasPet => EvolutionManager.Instance.CurrentAnimalId != "";

    /// <summary>A player who has raced once may always race.</summary>
    public bool IsPvPAvailable() => data.IsTutorialComplete || OstrixSDKManager.HasNetwork() && ZooManager.Instance.Tamed(GenusName.elephant) > 0 && HasPet;

    /// <summary>Two of the three species are enough. The zoo's screen asks for this all the time, so it must not allocate memory.</summary>
    public bool IsClanAvailable()
    {
        return data.IsTutorialComplete && OstrixSDKManager.HasNetwork() && HasPet
            && Has(GenusName.ostrich) + Has(GenusName.giraffe) + Has(GenusName.elephant) >= 2;

        static int Has(GenusName species) => ZooManager.Instance.Tamed(species) > 0 ? 1 : 0;
    }

    public int PlayCount() => data.PlayCount;

    /// <summary>Metres from the middle of the track to the lane's start.</summary>
    public int GetStartTrackOffset() => track switch { 1 => -2, 2 => 6, 3 => -6, _ => 2 };

    public static bool HasRaceBuff(PVPBuff buff) => IsRacing && Instance.buff.GetBuffTimeLeft(buff) > 0;

    /// <summary>True inside a bubble and on the way through a gate, when nothing can stop the animal.</summary>
    public static bool IsShielded => HasRaceBuff(PVPBuff.Invincible) || HasRaceBuff(PVPBuff.TransferGate);
}
