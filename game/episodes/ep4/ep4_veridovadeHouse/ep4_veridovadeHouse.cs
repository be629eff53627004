namespace Lantern.Rooms;

/// <summary>The doctor and the landlady by one candle, and three pictures of her house: front door, hall and corridor.</summary>
public sealed class ep4_veridovadeHouse : RoomScene
{
    protected override bool HasInventory => false;

    protected override void Build()
    {
        Mood = Moods.Tallow;
        Backlight(960, 460, 620, .8f);
        Floor();
        Bystander(800, 760, Regulars.Zizuvuraz).Speaks();
        Bystander(1120, 760, Ep4Cast.Veridovade, Facing.Left).Speaks();

        View("background-front-door", FrontDoor().Put(StreetLamp(480), -300).Put(Crow(), 230));
        View("background-hall", Stairs(8).Put(CoatStand(coat: false), -200));
        View("background-corridor", PanelDoor(open: true).Put(Bowl(soup: true), 190).Put(Bowl(soup: true), 290).Put(Bowl(soup: true), 390));
        LogoCard();

        Runs(new ep4_room_veridovadeHouse_Component());
    }

    void View(string name, Cut shapes) => Card(name, Emblems.Vignette(shapes.Sized(.7f)).Sized(1.8f).Raised(-330)).Hidden().NotSaved();
}
