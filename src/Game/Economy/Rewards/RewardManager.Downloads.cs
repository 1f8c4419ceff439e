namespace Trovano;

// Pictures of goods that are newer than this version of the game. They are downloaded one at a time, first those that the player
// is looking at, and kept in his folder.
public sealed partial class RewardManager
{
    const string PictureHost = "https://pictures.trovano.example";

    /// <summary>In bytes. A shorter file was cut off on its way.</summary>
    const int SmallestFile = 1024;
    const int SmallestSide = 64;

    /// <summary>The pictures that wait for their download. The first one is being downloaded.</summary>
    readonly List<string> _waitLoadings = [];

    /// <summary>Which reward each image waits for. An image in a list may show another reward before the picture has come.</summary>
    readonly Dictionary<Image, string> _loadingImgMap = [];

    string _loadingId = "";

    /// <summary>The path of the picture, on this device and on the server; "" for goods whose pictures all come with the game.</summary>
    public static string CachePath(string rewardId, RewardType type, string? specificName = null)
    {
        if (type == RewardType.None) type = RewardInfoUtils.ParseType(rewardId);
        string name = string.IsNullOrEmpty(specificName) ? rewardId : specificName;
        string? folder = RewardKinds.Of(type).Pictures;
        // The id may come from a server, or from a code that somebody typed in.
        if (folder is null || name == "" || name.Contains('/') || name.Contains('\\') || name.Contains("..", StringComparison.Ordinal)) return "";
        if (type == RewardType.Animal) name = AnimalPicture(name);
        if (type == RewardType.Decoration) name = DecorationPicture(name) ?? name;
        return $"/Textures/Icons/{folder}/{name}.png";
    }

    /// <summary>Downloads a picture before the player sees it. False if there is nothing to download.</summary>
    public bool CacheIcon(string rewardId, RewardType type)
    {
        string path = CachePath(rewardId, type);
        if (path == "" || GetRewardIcon(rewardId, type) is not null || _waitLoadings.Contains(path) || Files.Exists(path[1..])) return false;
        Run(DownloadIconTexture(rewardId, type, null, null));
        return true;
    }

    public Steps DownloadIconTexture(string rewardId, RewardType type, Image? image, string? specificName)
    {
        string path = CachePath(rewardId, type, specificName), file = path.TrimStart('/');
        if (path == "") yield break;
        if (image is not null) (image.Enabled, _loadingImgMap[image]) = (false, rewardId);
        if (_waitLoadings.Contains(path))
        {
            if (image is not null) Hurry(path);
            while (_waitLoadings.Contains(path)) yield return NextFrame;
        }
        byte[]? bytes = Files.Read(file);
        if (bytes is not { Length: >= SmallestFile })
        {
            _waitLoadings.Add(path);
            if (image is not null) Hurry(path);
            while (_loadingId != "" || _waitLoadings[0] != path) yield return NextFrame;
            _loadingId = path;
            bool answered = false;
            NetworkConnection.DownloadFile(PictureHost + path, answer => (bytes, answered) = (answer, true));
            while (!answered) yield return NextFrame;
            _loadingId = "";
            _waitLoadings.Remove(path);
            if (bytes is not null && IsPicture(bytes)) Files.Write(file, bytes);
            else bytes = null;
        }
        if (bytes is not null && image is not null) ShowFetched(image, rewardId, Path.GetFileNameWithoutExtension(path), bytes);
        if (_waitLoadings.Count == 0) _loadingImgMap.Clear();
    }

    /// <summary>Makes this picture the next one after that on its way.</summary>
    void Hurry(string path)
    {
        if (path == _loadingId) return;
        _waitLoadings.Remove(path);
        _waitLoadings.Insert(_loadingId == "" ? 0 : 1, path);
    }

    static bool IsPicture(byte[] bytes) =>
        bytes.Length >= SmallestFile && Texture.FromBytes(bytes) is { Width: >= SmallestSide, Height: >= SmallestSide };

    void ShowFetched(Image image, string rewardId, string name, byte[] bytes)
    {
        var icon = _rewardIconDict[name] = _rewardIconDict.GetValueOrDefault(name) ?? new Sprite(Texture.FromBytes(bytes));
        if (!image.Alive || _loadingImgMap.TryGetValue(image, out string? wanted) && wanted != rewardId) return;
        Show(image, icon);
    }
}
