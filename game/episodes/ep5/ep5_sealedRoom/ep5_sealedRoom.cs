namespace Lantern.Rooms;

/// <summary>A box without a door, adrift in the black and seen from above; the light of the breach crosses its chequered floor to one red tile.</summary>
public sealed class ep5_sealedRoom : RoomScene
{
    protected override void Build()
    {
        Mood = Moods.Midnight;
        Depth(back: 500, far: .56f, near: .8f, vanishing: 1000, tone: .1f);
        Backlight(1000, 400, 1000, .03f);
        Paving(Ground.Tiles, "600,500 1400,500 1760,835 240,835", .6f, .5f);
        Mass(.2f, "600,130 1400,130 1400,500 600,500", low: .74f, Cover.Stone);
        var left = WallAlong("600,500 240,835", 660, .44f, .2f, Cover.Stone);
        WallAlong("1400,500 1760,835", 660, .5f, .3f, Cover.Stone);
        Ray("470,626 380,706 1300,830 1560,690", .7f, .4f, warm: true);
        Gleam(1000, 620, 700, 560, .4f);
        Murk(1000, 560, 1000, .8f);
        Paste(640, 130, Cobweb(190), .5f);
        Hang(left, .56f, 0, Ep5Cells.Breach(lit: true).Sized(1.2f)).UsedFrom(560, 690).LeadsTo<ep5_holeRoom>().StandsOpen();
        Stand(1180, Ep5Cells.BrickedDoor().Muted()).UsedFrom(1060, 540).Hotspot("INT_BRICKS_INSIDE");
        Stand(1310, Ep5Cells.Trowel().Raised(-40).Sized(1.2f)).UsedFrom(1200, 560).Hotspot("INT_TROWEL");
        Walk = "620,514 1380,514 1690,820 310,820";

        // the area spans the whole depth, so that nobody crosses the cell without finding the tile; he crouches to its left
        var tile = At(1000, 740, Ep5Cells.Tile(), "SCN_TILE").Flat();
        tile.States(("tile_normal", Ep5Cells.Tile()), ("tile_pushed", Ep5Cells.Tile(6)), ("tile_lifted", Ep5Cells.LiftedTile()))
            .State("tile_pushed", .1f, Ep5Cells.Tile(6));
        Area("TRG_TILE", 1000, 110, new ep5_sealedroom_trg_tile_Component());
        // whoever goes to it, or takes something to it, steps on it
        Spot("930,680 1070,680 1070,760 930,760")
            .UsedFrom(1000, 744)
            .Hotspot("INT_TILE_AT_REST", new QEV_interactive_inspect_Component { SENTENCE = "SCN_TILE_PUSHED_ONCE" })
            .Highlights(tile);
        var place = Spot("930,680 1070,680 1070,760 930,760").UsedFrom(850, 740);
        place
            .Hotspot(
                "INT_TILE",
                new ep5_sealedroom_tile_react_Component
                {
                    LookAt = tile,
                    SENTENCE_INCATCH = "TILE_BY_HAND",
                    Catch_sound = Clips("SFX_TILE_STEP_OUT")[0],
                }
            )
            .Hidden()
            .Highlights(tile);
        place.AcceptsItems("CMB_TILE", ("INV_THING", "TILE_WITH_MASK"), ("INV_CANDLE", "TILE_WITH_CANDLE")).Hidden();
        place
            .Hotspot("INT_TILE2", new ep5_sealedroom_tile2_react_Component { EYE_FULL = FullImage(Ep5Keepsakes.GlassEye().Sized(6)) })
            .Hidden()
            .Highlights(tile);
        place.Hotspot("INT_TILE3").Hidden().TakesTurns().Highlights(tile);
        AddCrow();
        Point(1000, 740, "SFX_CROW_SCARE").AudibleWithin();
        Runs(new ep5_room_sealedRoom_Component { Spawn_Points = Spawns });
    }

    /// <summary>It sits in the hole, steps out beside it, and leaves by the breach while he looks at what it was sitting on.</summary>
    void AddCrow()
    {
        Cut[] stirs = [.. new[] { Bird.Calls, Bird.Stands, Bird.LooksBack, Bird.Stands, Bird.Calls }.Select(bird => Crow(bird).Raised(16))];
        Cut[] flaps = [.. new[] { 1, .3f, -.5f, .3f }.Select(wings => FlyingCrow(wings))];
        var crow = At(1010, 741, stirs[0], "crow-hole").Size(2.2f).Flat().Flip().Hidden().NotSaved();
        crow.State("Comes", 600, [crow.Cue.Seen(0, fade: .6f).Goes(_ => new(1010, 741)).Cycles(1.25f, stirs)]);
        crow.State("StepsAside", 600, [crow.Cue.Seen(0, fade: .01f).Goes((0, 1010, 741), (.2f, 1060, 700), (.4f, 1110, 742)).Cycles(1.25f, stirs)]);
        crow.State("FliesOff", 1.6f, [crow.Cue.Seen(0, 1.6f, .01f).Goes((0, 1110, 742), (.5f, 940, 560), (1.6f, 430, 600)).Cycles(12, flaps)]);
    }
}
