namespace Lantern.Tests;

public sealed class Ep5States : StateTests
{
    protected override Deed[] Table =>
        [
            new("The coin is taken, and Vezir is calm", "ep5_recreationWard", "RECREATION_WARD_NO_FIRST_TIME", player => Take(player, "INT_COIN")),
            new("Vezir is gone", "ep5_recreationWard", "RECREATION_WARD_NO_FIRST_TIME CTS_STARINGPATIENT_BEING_CALM INV_THING", player =>
                player.Use("INV_THING", "CMB_TABLE")
            ),
            new("The mirror is seen through", "ep5_mirrorRoom", "", player => Take(player, "INT_WINDOW"), Puppet),
            new("The blots are off the line", "ep5_backyard", "INV_PICTURES ep5_drawing_patient_enable_give_pictures", player =>
            {
                player.Use("INV_PICTURES", "CMB_DRAWINGPATIENT");
                player.AwaitControl();
                Take(player, "INT_RORSCHACH");
            }),
            new("The guard reads his paper", "ep5_hall", "INV_NEWSPAPER ep5_hallguard_after_first_conversation HALLGUARD_DIALOG", player =>
                player.Use("INV_NEWSPAPER", "CMB_HALLGUARD")
            ),
            new("The locker is open", "ep5_archive", "INV_LOCKERKEY CTS_ENTER_ARCHIVE", player => player.Use("INV_LOCKERKEY", "CMB_LOCKER")),
            new("The pendant is taken", "ep5_restrainRoom", "", player => Take(player, "INT_PENDANT")),
            new("The bed is pushed aside", "ep5_holeRoom", "HOLEROOM_KNOW_ABOUT_BED", player => Take(player, "INT_PUSHABLE_BED")),
            new("The tile is lifted", "ep5_sealedRoom", "TILE_PUSHED_ONCE _INT_TILE_ENABLED _CMB_TILE_ENABLED INV_WEDGEWOOD", player =>
                player.Use("INV_WEDGEWOOD", "CMB_TILE")
            ),
            new("The woman has fallen", "ep5_chapel", "CTS_CHAPEL_FIRST", player => Take(player, "INT_PRAYER_2")),
            new("The boards are down", "ep5_chapel", "CTS_CHAPEL_FIRST PRAYER_SCENE_DONE _INT_CHAPEL_PLANKS_ENABLED", player =>
                Take(player, "INT_CHAPEL_PLANKS")
            ),
            new("A candle is taken", "ep5_chapel", "CTS_CHAPEL_FIRST", player => Take(player, "INT_CHAPEL_CANDLES")),
            new("The straw man has no face", "ep5_hideout", "", player => new Ep5CityWalkthrough(player).TakeTheMask(), "PRAYING_WOMAN"),
            new("The back room is open", "ep5_opiumDen", "PHOTO_GIVEN DEAFMUTE_TALKED_ONCE INV_PENDANT", player => player.Use("INV_PENDANT", "CMB_DEAF-MUTE")),
            new("The captain is awake", "ep5_privateRoom", "INV_SALTS", player => player.Use("INV_SALTS", "CMB_CAPTAIN"), "INT_SHIPS_WHEEL"),
        ];

    /// <summary>Stands behind the picture, for his reflection to be made from.</summary>
    const string Puppet = "zizuvuraz(Clone)(Clone)";

    /// <summary>Looks at it first, where that is what a tap does.</summary>
    static void Take(Robot player, string thing)
    {
        player.Tap(thing);
        player.AwaitControl();
        if (player.Sees(thing))
            player.Tap(thing);
        player.AwaitControl();
    }
}
