namespace Lantern.Rooms;

// What is found in Zavavir's house and by Roro's sea.
public sealed partial class ep8_items
{
    void AddHouseAndSea() { }
}
