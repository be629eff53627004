namespace Lantern.Rooms;

/// <summary>A blind street before the butcher's shop, with a warm gutter and a queue of baskets.</summary>
public sealed class ep3_butcherEntrance : TownStreet
{
    protected override void Build()
    {
        Houses(70);
        LeftEdge.LeadsTo<ep3_startingStreet>();
        At(700, 650, Basket()).Hotspot("INT_BUTCHER_QUEUE");
        Hang(1020, 230, Sign(optician: false)).Hotspot("INT_BUTCHER_SIGN");
        ServiceDoor<ep3_butcherShop>(1300);
        At(1450, 790, Ep3Streets.Gutter())
            .Flat()
            .UsedFrom(1240, 780)
            .Hotspot("INT_DIRTY_WATER")
            .AcceptsItems("CMB_DIRTY_WATER", ("INV_OILLAMP", "GUTTER_LAMP"), ("INV_TICKETTHEATRE", "GUTTER_TICKET"));
        Runs(new ep3_room_butcherEntrance_Component { Spawpoints = Spawns });
    }
}
