namespace Lantern.Rooms;

/// <summary>A round green hill with a hole in its top, beside which somebody has left a dish.</summary>
public sealed class ep7_holeHill : Ep7HillRoom
{
    protected override void Build()
    {
        OpenCountry(1200);
        RightEdge.LeadsTo<ep7_map>();
        LeftEdge.LeadsTo<ep7_rocksHill>();
        Stand(520, Bench()).Hotspot("INT_HOLEHILL_BENCH");
        var look = new ep7_holehill_hole_inspect_Component
        {
            Sentence = "HOLE_DESC",
            Pre_image_delay = .8f,
            Post_image_delay = .4f,
            COUNTS = 4,
            Sprite = Glimpse("GFX_HOLE_CLOSE_UP", Culvert(380)),
        };
        At(960, 700, new Cut().Deep.Oval(0, 24, 190, 34))
            .UsedFrom(700, 720)
            .Hotspot("INT_HOLE", look)
            .AcceptsItems("CMB_HOLE", ("INV_DISH", "WRONG_DISH_HOLE"), ("INV_COIN", "WRONG_COIN_HOLE"), ("INV_RIBBON", "WRONG_RIBBON_HOLE"));
        var dish = At(1300, 740, Ep7HillItems.Dish().Sized(.6f), "GFX_DISH").Flat();
        dish.Hotspot(
            "INT_DISH",
            new ep7_holehill_dish_react_Component
            {
                LookAt = dish,
                ItemIDToCatch = "INV_DISH",
                DishTexture = FullImage(Ep7HillItems.Dish().Sized(6)),
            }
        );
        Runs(new ep7_room_holeHill_Component { SpawnPoints = Spawns });
    }
}
