namespace Lantern.Rooms;

/// <summary>A close-up without a player: the note on the door mat.</summary>
public sealed class house_letter : HouseRoom
{
    protected override void Build()
    {
        Mood = Moods.Dust;
        Hang(960, 760, Art.Items.Letter()).Size(5).Hotspot("INT_LETTER", new house_inspect_letter_Component());
        RightEdge.Exits<house_hall>();
        Runs(new house_closeup_Component());
    }
}
