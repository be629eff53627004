namespace Lantern.Rooms;

/// <summary>The shell of the teacher's house, with its mailbox and a wicker man.</summary>
public sealed class ep7_burntHouseExt : VillageRoom
{
    protected override void Build()
    {
        Mood = Moods.Ember;
        Backlight(1000, 380, 1500);
        Meadow();
        LeftEdge.LeadsTo<ep7_map>();
        Stand(1050, Ep7Village.BurntWalls());
        LitWay<ep7_burntHouseInt>(1050, 650, Archway());
        Mailbox();
        var size = 460 / Ep7Hills.WickerMan().Bounds().Height;
        Group(
            "WICKERMAN_BURNTHOUSEEXT",
            Stand(1660, Ep7Hills.WickerMan().Sized(size), "INT_BURNTHOUSE_WICKERMAN").Hotspot(Says("BURNTHOUSE_WICKERMAN"), Counts("WICKER_03"))
        );
        var burning = Stand(1660, Ep7Hills.WickerMan(burning: true).Sized(size), "INT_BURNTHOUSE_WICKERMAN_BURNING")
            .Hotspot(Says("BURNTHOUSE_WICKERMAN_BURNING"), Counts("WICKER_03"));
        Group("WICKERMAN_BURNTHOUSEEXT_BURNING", burning).Hidden();
        Runs(new ep7_room_burntHouseExt_Component { SpawnPoints = Spawns });
    }

    // one drawing with three hot spots that take turns; low enough to crouch at
    void Mailbox()
    {
        var shut = Ep7Village.Mailbox(open: false);
        var box = At(480, 720, shut, "GFX_MAILBOX")
            .States(("Closed", shut), ("Open-with-letter", Ep7Village.Mailbox(open: true, letter: true)), ("Open", Ep7Village.Mailbox(open: true)));
        var take = new ep7_burntHouseExt_mailbox_react_Component
        {
            LookAt = box,
            ItemIDToCatch = "INV_LINK",
            LetterAndRing = FullImage(Ep7VillageItems.LetterAndRing()),
        };
        Flap().Hotspot("INT_MAILBOX", new ep7_burntHouseExt_mailbox_closed_react_Component()).Highlights(box);
        Flap().Hotspot("INT_MAILBOX_OPEN", take).Highlights(box).Hidden();
        Flap().Hotspot("INT_MAILBOX_OPEN2").Highlights(box).Hidden().TakesTurns();

        ObjectBuilder Flap() => Spot("400,550 550,550 550,720 400,720").UsedFrom(350, 750);
    }
}
