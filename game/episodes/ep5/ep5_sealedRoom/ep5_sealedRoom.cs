namespace Lantern.Rooms;

/// <summary>The bricked-up cell, with one loose tile in its floor.</summary>
public sealed class ep5_sealedRoom : RoomScene
{
    protected override void Build()
    {
        Mood = Moods.Midnight;
        Backlight(1000, 400, 1000);
        Floor(Ground.Tiles);
        Wall(Cover.Plaster);
        Stand(300, Hole().Sized(1.4f)).LeadsTo<ep5_holeRoom>().StandsOpen();
        Stand(1560, Brickwork()).UsedFrom(1500, 700).Hotspot("INT_BRICKS_INSIDE");

        // the area spans the whole depth, so that nobody crosses the cell without finding the tile; he crouches to its left
        var tile = At(1000, 740, Ep5Asylum.Tile(), "SCN_TILE").Flat();
        tile.States(("tile_normal", Ep5Asylum.Tile()), ("tile_pushed", Ep5Asylum.Tile(-4)), ("tile_lifted", Ep5Asylum.Tile(50)))
            .State("tile_pushed", .1f, Ep5Asylum.Tile(-4));
        Area("TRG_TILE", 1000, 110, new ep5_sealedroom_trg_tile_Component());
        var place = Spot("930,680 1070,680 1070,760 930,760").UsedFrom(880, 740);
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
        place.AcceptsItems("CMB_TILE", ("INV_THING", "TILE_WITH_MASK")).Hidden();
        place
            .Hotspot("INT_TILE2", new ep5_sealedroom_tile2_react_Component { EYE_FULL = FullImage(Ep5CityProps.GlassEye().Sized(6)) })
            .Hidden()
            .Highlights(tile);
        place.Hotspot("INT_TILE3").Hidden().TakesTurns().Highlights(tile);
        At(1010, 744, Crow(), "crow-hole").Flat().Flip().Hidden().NotSaved();
        Point(1000, 740, "SFX_CROW_SCARE").AudibleWithin();
        Runs(new ep5_room_sealedRoom_Component { Spawn_Points = Spawns });
    }
}
