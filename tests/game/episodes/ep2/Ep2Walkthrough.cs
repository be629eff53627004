namespace Lantern.Tests;

sealed partial class Ep2Walkthrough(Robot player) : Walkthrough(player)
{
    public override void Play()
    {
        PlayTheOpening();
        PlayTheHospice();
        PlayTheSchool();
    }
}
