namespace Lantern.Graphs;

/// <summary>The one-eyed man waits here until he has his eye.</summary>
public sealed class ep5_room_darkStreet : Ep5RoomGraph
{
    [Names(Named.Sound)]
    public string AmbientSound = "AMB_STREET";
    public float CrossfadeDuration = .5f;
    public required SceneObject SinisterManSpawnPoint;
    public required SceneObject SinisterManRequestEyeSpawnPoint;

    protected override async Chain Arrange()
    {
        if (FlagBoolCheck("SINISTERMAN_CTS_DONE"))
            return;
        var demands = FlagBoolCheck("SINISTERMAN_DEMAND_EYE");
        await SpawnCharacter("NPC_SINISTERMAN", demands ? SinisterManRequestEyeSpawnPoint : SinisterManSpawnPoint, out _);
        if (demands)
            _ = PlayCharacterCustomAnimation("SinisterMan", "Hand-left");
    }

    protected override async Chain Start()
    {
        if (FlagBoolCheck("_CMB_SINISTERMAN_ENABLED"))
        {
            PlaySong("SINISTERMAN_1", true);
        }
        else
        {
            PlaySong("SILENCE", false);
            PlaySound(AmbientSound, loop: true);
        }
        await FirstImpression("DARKSTREET_FIRST_TIME", "PHRASE_DARKSTREET_FIRST_TIME", after: 1.7f);
        RoomStartDone();
    }

    protected override Chain Exit()
    {
        PlaySong("SILENCE_SONG", false);
        return ExitStopping(CrossfadeDuration, AmbientSound);
    }

    protected override async Chain Debug()
    {
        InventoryAddItem("INV_CRYSTALEYE");
        InventoryAddItem("INV_THING");
        InventoryAddItem("INV_PENDANT");
        InventoryAddItem("INV_PHOTO");
    }
}
