namespace Lantern;

/// <summary>The crow in the player's pocket caws now and then, until it has found its end.</summary>
public sealed class Ep1InventoryCrowSound : Behaviour
{
    /// <summary>The next picture.</summary>
    int SpriteCounter = 1;
    bool CrowEuthanized;
    bool CrowInBowl;

    public float MinWaitTime { get; set; } = 5;
    public float MaxWaitTime { get; set; } = 10;
    public string SfxId { get; set; } = "FX_DEADCROW";
    public string InvId { get; set; } = "INV_CROW";

    static FlagsManager Flags => GameManager.Instance.Flags;

    protected override void Start() => this.WhenReady(() => StartRoutine(Caw()));

    IEnumerator<Wait?> Caw()
    {
        ReadFlags();
        while (!CrowEuthanized && !CrowInBowl)
        {
            ReadFlags();
            yield return AWhile();
            if (GameManager.Instance.Inventory.GetItemFromInventory(InvId) is not { } crow)
                continue;
            crow.SetInventoryTextureIndex(SpriteCounter);
            GameManager.Instance.Audio.PlaySfx(SfxId);
            SpriteCounter = SpriteCounter < 3 ? SpriteCounter + 1 : 0;
            Log.Information($"Index = {crow.InventoryTextureIndex}");
            yield return AWhile();
        }
    }

    void ReadFlags() => (CrowEuthanized, CrowInBowl) = (Flags.GetFlagBool("CROW_EUTHANIZED"), Flags.GetFlagBool("CROW_IN_BOWL"));

    Wait AWhile() => Wait.Seconds(float.Lerp(MinWaitTime, MaxWaitTime, World.Current.Random.NextSingle()));
}
