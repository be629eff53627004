/*
 * Puts an icon on each usable thing within reach while the player asks for it. Update compares the
 * wish with the last one, and only a change leads on: to OnActive, which goes through the items
 * once and has Reveal choose and Show place the icons, or to Hide, which lets them fade. The icons
 * are not kept in a list; Hide finds them in the world by their type, and they remove themselves.
 */
using static Lantern.InteractiveObject;

namespace Lantern;

/// <summary>Shows, as long as the player asks for it, everything in the room that can be used now, and how.</summary>
public sealed class IconRevealer : Behaviour
{
    public const string ICON_NAME = "INTERACTION_ICON";

    /// <summary>A child of that name says where the icon of a thing belongs.</summary>
    public const string Anchor = "MobileIconPoint";

    const int AboveCloseUps = 2;

    bool active;

    public Sprite doorIcon { get; set; } = CursorPicture.InRoom(CursorPicture.Door);
    public Sprite fastTravelIcon { get; set; } = CursorPicture.InRoom(CursorPicture.FastTravel);
    public Sprite handIcon { get; set; } = CursorPicture.InRoom(CursorPicture.Hand);
    public Sprite inspectIcon { get; set; } = CursorPicture.InRoom(CursorPicture.Eye);
    public Sprite talkIcon { get; set; } = CursorPicture.InRoom(CursorPicture.Speech);

    public void SetActive(bool b)
    {
        active = b;
        if (active)
            OnActive();
        else
            Hide();
    }

    public void OnActive()
    {
        // Looked at only at the moment of asking: what becomes usable while the wish lasts gets no
        // icon until it is asked for anew.
        if (GameManager.Instance.Logic?.CurrentState != LogicManager.LogicStates.Interactive)
            return;
        foreach (var item in World.Current.FindAll<IndexableItem>())
        {
            if (item.Get<Collider>() is { Enabled: true } && GameManager.Instance.Input.IsWithinReach(item))
                Reveal(item);
        }
    }

    public SceneObject CreateIcon(Sprite sprite)
    {
        var icon = new SceneObject(ICON_NAME);
        icon.Add(
            new SpriteRenderer
            {
                Sprite = sprite,
                SortingLayer = SortingLayers.UI,
                SortingOrder = AboveCloseUps,
            }
        );
        icon.Add(new Icon());
        World.Current.Load(icon);
        return icon;
    }

    protected override void Update()
    {
        // With no controller above, the last state stands, so a direct call of SetActive keeps its
        // effect.
        var asked = Object.GetAbove<Controller>()?.IconRevealerCalled() ?? active;
        // Without this test a new set of icons would be made in every frame.
        if (asked != active)
            SetActive(asked);
    }

    protected override void OnDisable() => Hide();

    static void Hide()
    {
        // Reaches every icon in the world, whoever made it.
        foreach (var icon in World.Current.FindAll<Icon>())
            icon.HideIcon();
    }

    void Reveal(IndexableItem item)
    {
        // The three questions are separate: an item with a door and a hover object gets two icons.
        // Only talking shuts out the icon of the interactive object.
        if (item.Door is { } door)
            Show(door.GoneThrough ? fastTravelIcon : doorIcon, item, door.RallyPoint);
        if (item.DialogActor is { } actor)
            Show(talkIcon, item, actor.LookAt);
        else if (item.InteractiveObject is { } thing && IconOf(thing, item.CustomInteractive) is { } icon)
            Show(icon, item, thing.LookAt);
        if (item.HoverObject != null)
            Show(handIcon, item, null);
    }

    /// <summary>
    /// A cursor of its own goes before the state. Otherwise a reacting thing that leads somewhere
    /// looks like a door, or like fast travel once gone through; other states give null and no
    /// icon.
    /// </summary>
    Sprite? IconOf(InteractiveObject thing, CustomInteractive? custom) =>
        custom?.CursorHighlight is { } own
            ? CursorPicture.InRoom(own)
            : thing.InteractiveState switch
            {
                InteractiveStates.Inspect => inspectIcon,
                InteractiveStates.React when thing.LeadsTo != "" => thing.GoneThrough ? fastTravelIcon : doorIcon,
                InteractiveStates.React => handIcon,
                _ => null,
            };

    /// <summary>
    /// The named child wins, then the aim, then the item's own place, which is where hover objects
    /// without that child end up.
    /// </summary>
    void Show(Sprite icon, IndexableItem item, SceneObject? aim) =>
        CreateIcon(icon).Position = (item.Object.Child(Anchor) ?? aim.OrNull() ?? item.Object).Position;
}
