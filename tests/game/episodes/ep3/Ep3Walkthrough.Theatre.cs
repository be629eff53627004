namespace Lantern.Tests;

// From the usher to the mask.
public sealed partial class Ep3Walkthrough
{
    public void Theatre()
    {
        Visit("ep3_theatreEntrance");
        ReachTheTheatre();
        Inspect("INV_TICKETTHEATRE");
        UseItem("INV_TICKETTHEATRE", "CMB_MISTERIOUS_MAN");

        Visit("ep3_theatreCorridor");
        Visit("ep3_theatre");
        if (!Player.HasBeenIn("ep3_theatreStage"))
            GoThrough("ep3_theatreStage");
        Say("What is this town", "It was a play");
        Tap("INT_MASK");
    }
}
