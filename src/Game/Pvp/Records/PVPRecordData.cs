using System.Text.Json.Serialization;

namespace Trovano;

/// <summary>One rider's race as it is sent, saved and ridden again by a ghost. Times are in milliseconds, all other numbers in thousandths.</summary>
public sealed class PVPRecordData
{
    public int version;
    public string sceneName = "", playerUserID = "", playerName = "", avatar = "", skinInfo = "";
    public int trackIndex, distance;
    public PVPPlayerRecordData playerData = new();
    public List<PVPAnimalRecordData> animalData = [];
    public int rank, totalPlayers, bonusScore, timesLeft;

    /// <summary>The rider fell and was revived. The race is not sent, because its ghost would stay where he fell.</summary>
    [JsonIgnore] public bool wasRevived;
}

public sealed class PVPPlayerRecordData
{
    public List<PVPPlayerMoveData> moveData = [];
    public List<PVPAnimData> animData = [];

    /// <summary>The last value of each parameter.</summary>
    [JsonIgnore] public readonly Dictionary<string, PVPAnimData> animValue = [];
}

/// <summary>Has no place: the rider is where his animal is, or flies on by himself.</summary>
public struct PVPPlayerMoveData
{
    public int actionTime, yVelocity, jumpSpeed;
    public PlayerState state;
}

public sealed class PVPAnimalRecordData
{
    [JsonIgnore] public Animal? animal;
    [JsonIgnore] public int riddenTime = -1;
    [JsonIgnore] public readonly Dictionary<string, PVPAnimData> animValue = [];
    public string animalId = "";
    public List<PVPAnimalMoveData> moveData = [];
    public List<PVPAnimData> animData = [];
}

public struct PVPAnimalMoveData
{
    public int actionTime;
    public Thousandths position, direction;
    public int speed;
    public AnimalState state;
}

public record struct Thousandths(int x, int y, int z);
