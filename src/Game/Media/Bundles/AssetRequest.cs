namespace Trovano;

/// <summary>Something that is on its way, wherever it comes from.</summary>
public abstract class AssetRequest
{
    /// <summary>None before it is done, and when there is no such thing.</summary>
    public abstract object? asset { get; }
    public abstract bool isDone { get; }
}

/// <summary>It is unpacked behind the game.</summary>
sealed class AssetRequest_Bundle(Task<object?> request) : AssetRequest
{
    public override object? asset => request.IsCompletedSuccessfully ? request.Result : null;
    public override bool isDone => request.IsCompleted;
}

/// <summary>It was there already.</summary>
sealed class AssetRequest_Preloaded(object syncAsset) : AssetRequest
{
    public override object? asset => syncAsset;
    public override bool isDone => true;
}
