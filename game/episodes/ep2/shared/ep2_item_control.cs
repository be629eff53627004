namespace Lantern.Graphs;

/// <summary>Gives the chosen items of episode 2.</summary>
public sealed class ep2_item_control : Graph
{
    public event GraphEventHandler? Out;

    public async Chain In(
        bool INV_TIDELOG,
        bool INV_LETTERS,
        bool INV_CUTTER,
        bool INV_MORPHINE,
        bool INV_MUSICBOX,
        bool INV_LUCKYCOIN,
        bool INV_MIRRORPIECE,
        bool INV_FISHINGNET,
        bool INV_MONSIGNORKEY,
        bool INV_POSTCARD,
        bool INV_ROCK,
        bool INV_TEARDROP,
        bool INV_BIBLE,
        bool INV_NAILTOOL,
        bool INV_RAZOR
    )
    {
        AddItemIf(INV_CUTTER);
        AddItemIf(INV_FISHINGNET);
        AddItemIf(INV_LETTERS);
        AddItemIf(INV_LUCKYCOIN);
        AddItemIf(INV_MIRRORPIECE);
        AddItemIf(INV_MONSIGNORKEY);
        AddItemIf(INV_MORPHINE);
        AddItemIf(INV_MUSICBOX);
        AddItemIf(INV_NAILTOOL);
        AddItemIf(INV_POSTCARD);
        AddItemIf(INV_RAZOR);
        AddItemIf(INV_ROCK);
        AddItemIf(INV_TEARDROP);
        AddItemIf(INV_TIDELOG);
        AddItemIf(INV_BIBLE);
        Raise(Out);
    }
}
