namespace Lantern.Tests;

public sealed partial class Ep4Walkthrough(Robot player) : Walkthrough(player)
{
    public override void Play()
    {
        Rehearse();
        Journey();
        Gather();
        MeetRirevezer();
        TakeTheBulb();
        DyeTheBulb();
        DevelopThePlate();
        ShowThePicture();
        SetTheClocks();
        FetchTheBird();
        OpenTheTomb();
        FollowHimOut();
        ReadTheSky();
        OpenTheSafe();
        TakeTheChair();
    }
}
