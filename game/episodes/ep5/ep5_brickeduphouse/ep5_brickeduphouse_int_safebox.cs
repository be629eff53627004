namespace Lantern.Graphs;

public sealed class ep5_brickeduphouse_int_safebox : LookThatShowsDoor
{
    public ep5_brickeduphouse_int_safebox()
        : base("DOOR_BRICKEDUPHOUSE_SAFEBOX", "INT_SAFEBOX") => SENTENCE = "INT_SAFEBOX";
}
