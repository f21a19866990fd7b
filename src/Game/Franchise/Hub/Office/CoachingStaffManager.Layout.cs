using System;

namespace ZentrikFootball;

public sealed partial class CoachingStaffManager
{
    const float ListWidth = 640, DetailsLeft = Left + ListWidth + Measures.Gap, DetailsWidth = FullWidth - ListWidth - Measures.Gap;
    const float NoteHeight = 90;
    const float ButtonsTop = Measures.ContentBottom - Measures.ControlHeight,
        DetailsHeight = FullHeight - Measures.ControlHeight - Measures.Gap;

    static readonly TableColumn[] roleColumns =
        [new("Role", 220, Align.Left), new("Coach", 210, Align.Left), new("OVR", 60), new("Years", 70), new("", 60)];

    static readonly TableColumn[] candidateColumns =
    [
        new("Coach", 196, Align.Left),
            .. new[] { "OVR", "OFF", "DEF", "EVA", "MOT", "DEV", "DIS" }.Select(static name => new TableColumn(name, 50)),
        new("Badges", 74),
    ];

    static readonly EmptyNote whenEmpty = new(Icon.Person, "Nobody is available", "New coaches come on the market every season.");

    public SceneObject staffPage = null!, hirePage = null!;
    public Button renewButton = null!, releaseButton = null!, assignButton = null!, hireButton = null!, offerButton = null!;
    public Label expired_Txt = null!, vacant_Txt = null!;
    public ResultText assignRefusal = null!;

    SceneObject allInOrder = null!;
    TabStrip groups = null!;
    HubTable<CoachPositions> roles = null!;
    HubTable<CoachData> candidates = null!;
    CoachDetails details = null!, candidateDetails = null!;
    ContractDialog renewal = null!, hiring = null!;
    ReleaseDialog release = null!, replacement = null!;
    HubDialog promotion = null!;
    CoachBoxDisplay[] boxes = [];

    protected override void Build(Layout window)
    {
        AddBusinessBanner("");
        BuildStaffPage();
        BuildHirePage();
        renewal = new(this, AnswerSeconds, offer => Staff.OfferRenewal(Coach, offer), FinishRenewal);
        release = new(this, "COACH", "Release coach", () => Staff.ReleaseCoach(Coach), () => Finish("COACH RELEASED"));
        hiring = new(this, AnswerSeconds, offer => offer.Evaluate(League.Finances.Funds), AcceptHire);
        replacement = new(this, "COACH", "Replace coach", HireCandidate, FinishHire);
        promotion = AddDialog("Promote", FullWidth, 780);
        promotion.Body.Text(280, promotion.Body.Height - 48, promotion.Body.Width - 304,
            "Each grade is for the vacant role. Whoever moves leaves his own role vacant.", TextStyle.Cell, Align.Right, Palette.LightGray);
        boxes = [.. CoachingStaff.Roles.Select(role => new CoachBoxDisplay(promotion.Body, role, SwapCoachAssignments))];
    }

    void BuildStaffPage()
    {
        const float TableTop = Top + Measures.ControlHeight, TableHeight = 360, NotesTop = TableTop + TableHeight + Measures.Gap;
        var page = AddPage("staff", out var commands);
        staffPage = page.SceneObject;
        groups = new(page, Left, Top, ListWidth, ["Coordinators", "Position coaches", "Scouts"], _ => ShowGroup(0));
        roles = new(page, Left, TableTop, ListWidth, TableHeight, roleColumns) { Highlighted = HighlightCoach, Picked = SelectCoach };
        var notes = page.Panel(Left, NotesTop, ListWidth, Measures.ContentBottom - NotesTop, "Needs attention");
        allInOrder = new EmptyNote(Icon.Check, "Nothing", "Every role is filled and under contract.").Build(notes);
        expired_Txt = notes.Paragraph(24, 56, ListWidth - 48, NoteHeight, "", TextStyle.Label, Palette.Yellow);
        vacant_Txt = notes.Paragraph(24, 56, ListWidth - 48, NoteHeight, "", TextStyle.Label, Palette.Red);
        assignRefusal = ResultText.On(notes.Paragraph(24, 232, ListWidth - 48, 52, "", TextStyle.Label));
        details = new(page.Panel(DetailsLeft, Top, DetailsWidth, DetailsHeight));
        var buttonLeft = DetailsLeft;
        renewButton = AddButton(192, "Renew contract", () => renewal.Show(Coach.FullName, ContractOffer.For(Coach)));
        releaseButton = AddButton(124, "Release", () => release.Show(Coach.FullName, ReleaseCost.Of(Coach)));
        assignButton = AddButton(348, "Assign new", ShowAssignNewCoachWindow);
        hireButton = AddButton(136, "Hire new", ShowHireNewCoachWindow);
        renewButton.Look = ButtonLook.Main;
        commands.Triggers("group", groups.Step);

        Button AddButton(float width, string text, Action press)
        {
            var button = page.Button(buttonLeft, ButtonsTop, width, text, press);
            buttonLeft += width + Measures.Gap;
            return button;
        }
    }

    void BuildHirePage()
    {
        var page = AddPage("hiring", out var commands);
        hirePage = page.SceneObject;
        candidateDetails = new(page.Panel(DetailsLeft, Top, DetailsWidth, DetailsHeight));
        candidates = new(page, Left, Top, ListWidth, FullHeight, candidateColumns, whenEmpty)
        {
            Highlighted = coach => candidateDetails.Show(coach, Role, PortraitPlate.NoClub),
            Picked = _ => ShowContractSection_FA(),
        };
        offerButton = page.Button(Left + FullWidth - 280, ButtonsTop, 280, "Offer contract", ShowContractSection_FA, ButtonLook.Main);
        commands.Action3("Offer contract", ShowContractSection_FA);
    }
}
