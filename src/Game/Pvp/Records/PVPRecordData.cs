using System.Text.Json.Serialization;

namespace Trovano;

/// <summary>One rider's race, as it is sent, kept and ridden again by a ghost. Times are in milliseconds, all else in thousandths.</summary>
public sealed class PVPRecordData
{
    public int version;
    public string sceneName = "", playerUserID = "", playerName = "", avatar = "", skinInfo = "";
    public int trackIndex, distance;
    public PVPPlayerRecordData playerData = new();
    public List<PVPAnimalRecordData> animalData = [];
    public int rank, totalPlayers, bonusScore, timesLeft;
}

public sealed class PVPPlayerRecordData
{
    [JsonIgnore] public readonly Dictionary<string, string> animValue = [];
    public List<PVPPlayerMoveData> moveData = [];
    public List<PVPAnimData> animData = [];
}

public sealed class PVPPlayerMoveData
{
    public int actionTime, yVelocity, jumpSpeed;
    public PlayerState state;
}

public sealed class PVPAnimalRecordData
{
    [JsonIgnore] public Animal? animal;
    [JsonIgnore] public int riddenTime = -1;
    [JsonIgnore] public readonly Dictionary<string, string> animValue = [];
    [JsonIgnore] public readonly Dictionary<string, (int Time, float Value)> paces = [];
    public string animalId = "";
    public List<PVPAnimalMoveData> moveData = [];
    public List<PVPAnimData> animData = [];
}

public sealed class PVPAnimalMoveData
{
    public int actionTime;
    public Thousandths position, direction;
    public int speed;
    public AnimalState state;
}

public record struct Thousandths(int x, int y, int z);

/// <summary>What an animator was told: "T" a trigger, "B0" or "B1" a switch, "I1500" a number in thousandths.</summary>
public sealed class PVPAnimData
{
    public int actionTime;
    public string param = "", value = "";

    [JsonIgnore] public bool IsTrigger => value == "T";
    [JsonIgnore] public bool IsBool => value.StartsWith('B');
    [JsonIgnore] public bool IsInt => value.StartsWith('I');
    public bool GetBool() => IsBool && int.TryParse(value.AsSpan(1), out int flag) && flag != 0;
    public int GetInt() => IsInt && int.TryParse(value.AsSpan(1), out int number) ? number : 0;
}
