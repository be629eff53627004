namespace Lantern;

/// <summary>The crow in the player's pocket caws now and then, until it has found its end.</summary>
public sealed class Ep1InventoryCrowSound : Behaviour
{
    /// <summary>The next picture.</summary>
    int SpriteCounter = 1;

    public float MinWaitTime { get; set; } = 5;
    public float MaxWaitTime { get; set; } = 10;
    public string SfxId { get; set; } = "FX_DEADCROW";
    public string InvId { get; set; } = "INV_CROW";

    static bool IsOver => GameManager.Instance.Flags.GetFlagBool("CROW_EUTHANIZED") || GameManager.Instance.Flags.GetFlagBool("CROW_IN_BOWL");

    protected override void Start() => this.WhenReady(() => StartRoutine(Caw()));

    IEnumerator<Wait?> Caw()
    {
        for (var isOver = IsOver; !isOver; )
        {
            isOver = IsOver;
            yield return AWhile();
            if (GameManager.Instance.Inventory.GetItemFromInventory(InvId) is not { } crow)
                continue;
            crow.SetInventoryTextureIndex(SpriteCounter);
            GameManager.Instance.Audio.PlaySfx(SfxId, source: Get<AudioSource>());
            SpriteCounter = SpriteCounter < 3 ? SpriteCounter + 1 : 0;
            Log.Information($"Index = {crow.InventoryTextureIndex}");
            yield return AWhile();
        }
    }

    Wait AWhile() => Wait.Seconds(float.Lerp(MinWaitTime, MaxWaitTime, World.Current.Random.NextSingle()));
}
