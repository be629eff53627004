/*
 * Plays episode 7 through by calling its stages in story order; the battery, for one, must be
 * taken, then charged at the mill, then brought back for the lamp.
 */
namespace Lantern.Tests;

public sealed partial class Ep7Walkthrough(Robot player) : Walkthrough(player)
{
    public override void Play()
    {
        Prologue();
        VillageAndParlour();
        WalkWithTheLord();
        ShowThePicture();
        BurntHouse();
        Chase();
        Bottle();
        CatchTheRibbon();
        OpenTheLighthouse();
        MendTheMachinery();
        TakeTheBattery();
        ChargeBattery();
        LightTheLamp();
        PayTheFace();
        SortTheBoards();
        GoDown();
    }
}
