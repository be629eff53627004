namespace Lantern.Rooms;

/// <summary>The old monsignor's cell at night, laid out for his penance. Only what comes next can be touched.</summary>
public sealed class ep2_monsignorIntro : Ep2Cell
{
    protected override bool HasInventory => false;

    protected override void Build()
    {
        // nothing here is saved: a continued game begins the penance anew
        var shrine = Furnish();
        shrine.Hotspot("INT_SHRINE", new ep2_monsignorIntro_react_shrine_Component()).UsedFrom(430, 730).Hidden().NotSaved();

        var hanger = At(1250, 660, CoatStand(coat: false));
        var undress = new ep2_monsignorIntro_react_monsignorhanger_Component { LOOK_AT_ = hanger, RP = Point(1120, 690) };
        hanger.Hotspot("INT_MONSIGNORHANGER", undress).UsedFrom(1120, 690).NotSaved();
        At(1250, 661, Coat(), "gfx_clothes").Flat().Hidden().NotSaved();

        var whip = Hang(800, 260, Ep2School.Whip(), "gfx_whip").Size(1.8f).NotSaved();
        whip.Hotspot("INT_WHIP", new ep2_monsignorIntro_react_whip_Component { LOOK_AT_ = whip });

        // over the place where he kneels; he can't walk by then
        Spot("350,420 560,420 560,750 350,750")
            .Hotspot("INT_MONSIGNORPUNISHING", new ep2_room_react_monsignorPunishing_Component())
            .WithoutWalking()
            .Hidden()
            .NotSaved();

        // as much of the word as he dares
        Hang(960, 620, new Cut().Tone(-1).Box(-2000, -900, 4000, 2000).Put(Lettering("Ame", 260)), "gfx_amen").OverAll().Hidden().NotSaved();

        Spawn<ep2_startoptions>(1600, 760, Left);
        Runs(new ep2_room_monsignorIntro_Component { Spawpoints = Spawns });
    }
}
