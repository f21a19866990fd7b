using System;
using static ZentrikFootball.CoachPositions;

namespace ZentrikFootball;

/// <summary>The fifteen roles of the staff in three groups: renews, releases, promotes and hires.</summary>
public sealed partial class CoachingStaffManager : HubWindow
{
    const string Alert = "( ! )";
    const float AnswerSeconds = 1.5f;
    const float WarningSeconds = 2;

    static readonly CoachPositions[][] roleGroups =
    [
        CoachingStaff.Roles[..(int)QB_Coach],
        CoachingStaff.Roles[(int)QB_Coach..(int)West_Scout],
        CoachingStaff.Roles[(int)West_Scout..],
    ];

    protected override Control? DefaultControl => hirePage.ActiveSelf ? candidates.SelectedButton : roles.SelectedButton;

    CoachingStaff Staff => League.Staff;

    CoachPositions Role => roles.Selected;

    /// <summary>The holder of the highlighted role, for actions that need one.</summary>
    CoachData Coach => Staff[Role]!;

    CoachPositions? FirstExpiredRole => Staff.Members.FirstOrDefault(static coach => coach.YearsRemainingOnContract < 1)?.CoachPosition;

    protected override void Open()
    {
        ShowPage(staffPage);
        ShowRole(FirstExpiredRole ?? Head_Coach);
    }

    protected override void Leave()
    {
        if (hirePage.ActiveSelf)
            ShowPage(staffPage);
        else
            Franchise.ShowLastTab();
    }

    static string NameOf(CoachData coach) => coach.FirstInitalAndLastName.ToUpperInvariant();

    static void FillCandidate(HubLine line, CoachData coach)
    {
        int[] ratings =
        [
            CoachData.GetOverall(coach, coach.CoachPosition),
            coach.Offense, coach.Defense, coach.Evaluation, coach.Motivation, coach.Development, coach.Discipline,
        ];
        line.Set([NameOf(coach), .. ratings.Select(HubText.Grade), coach.GetNumberOfBadges()]);
    }

    void ShowPage(SceneObject page)
    {
        staffPage.SetActive(page == staffPage);
        hirePage.SetActive(page == hirePage);
        Banner.Title.Text = page == staffPage ? "Coaching staff" : $"BROWSE FOR A NEW {HubText.Of(Role)}";
        SelectDefault();
    }

    void ShowRole(CoachPositions role)
    {
        groups.Mark(Array.FindIndex(roleGroups, group => group.Contains(role)));
        ShowGroup(Array.IndexOf(roleGroups[groups.Index], role));
    }

    void ShowGroup(int selectedIndex)
    {
        roles.Show(roleGroups[groups.Index], FillRole, selectedIndex);
        var expired = CoachingStaff.Roles.Where(role => Staff[role]?.YearsRemainingOnContract < 1).ToList();
        var vacant = CoachingStaff.Roles.Where(role => Staff[role] is null).ToList();
        allInOrder.SetActive(expired.Count + vacant.Count == 0);
        groups.ShowAlerts(group => roleGroups[group].Intersect(expired.Concat(vacant)).Any());
        expired_Txt.Text = Listed("CONTRACT EXPIRED", expired);
        vacant_Txt.Text = Listed("VACANT", vacant);
        vacant_Txt.Box.SetRect(24, Measures.HeadingHeight + (expired.Count > 0 ? NoteHeight : 0), ListWidth - 48, NoteHeight);
        SelectDefault();

        static string Listed(string what, List<CoachPositions> found) =>
            found.Count == 0 ? "" : $"{Alert} {what}: {string.Join(", ", found.Select(static role => HubText.Of(role)))}";
    }

    void FillRole(HubLine line, CoachPositions role)
    {
        var coach = Staff[role];
        line.Set(HubText.Of(role), "-", "-", "-");
        if (coach is not null)
            line.Set(HubText.Of(role), NameOf(coach), HubText.Grade(CoachData.GetOverall(coach, role)), coach.YearsRemainingOnContract);
        line.Cells[^1].Show(coach is null || coach.YearsRemainingOnContract < 1 ? Alert : "", coach is null ? Palette.Red : Palette.Yellow);
    }

    void HighlightCoach(CoachPositions role)
    {
        var coach = Staff[role];
        details.Show(coach, role, League.UserTeam);
        renewButton.IsInteractable = coach?.YearsRemainingOnContract < 1;
        renewButton.SetCaption(coach?.YearsRemainingOnContract > 0 ? "Under contract" : "Renew contract");
        releaseButton.IsInteractable = coach is not null;
        hireButton.Look = coach is null ? ButtonLook.Main : ButtonLook.Plain;
        assignButton.SetCaption($"ASSIGN NEW {HubText.Of(role)}");
    }

    /// <summary>Moves the focus to what the role most likely needs.</summary>
    void SelectCoach(CoachPositions role) =>
        Franchise.SelectUIItem(renewButton.IsInteractable ? renewButton : Staff[role] is null ? hireButton : releaseButton);

    void ShowAssignNewCoachWindow()
    {
        if (Staff[Role] is not null)
        {
            assignRefusal.Show("YOU MUST RELEASE THIS COACH BEFORE PROMOTING ANOTHER COACH TO THIS POSITION.", Palette.Red, WarningSeconds);
            return;
        }
        promotion.Title.Text = $"SELECT ONE OF YOUR EXISTING COACHES TO PROMOTE TO {HubText.Of(Role)}";
        foreach (var (box, role) in boxes.Zip(CoachingStaff.Roles))
            box.SetCoachData(Staff[role], Role, League.UserTeam);
        promotion.Show(boxes[0].Button);
    }

    void SwapCoachAssignments(CoachPositions from)
    {
        if (Staff[from] is not null && promotion.Conclude(Staff.SwapCoachAssignments(from, Role)))
            Finish("COACH ASSIGNED");
    }

    void ShowHireNewCoachWindow()
    {
        ShowPage(hirePage);
        candidateDetails.Show(null, Role, PortraitPlate.NoClub);
        candidates.Show(Staff.FindCandidates(Role), FillCandidate);
        offerButton.IsInteractable = !candidates.IsEmpty;
        SelectDefault();
    }

    void ShowContractSection_FA()
    {
        if (!candidates.IsEmpty)
            hiring.Show(candidates.Selected.FullName, ContractOffer.For(candidates.Selected));
    }

    /// <summary>A coach under contract has to be bought out first. The offer stays open beneath that question.</summary>
    void AcceptHire(string answer)
    {
        if (Staff[Role] is { YearsRemainingOnContract: > 0 } holder)
        {
            hiring.Show(candidates.Selected.FullName, hiring.Offer);
            replacement.Show(holder.FullName, ReleaseCost.Of(holder));
        }
        else if (HireCandidate() is null)
        {
            FinishHire();
        }
    }

    string? HireCandidate() => Staff.Hire(candidates.Selected, hiring.Offer);

    void FinishHire()
    {
        hiring.Hide();
        ShowPage(staffPage);
        Finish("CONTRACT ACCEPTED!");
    }

    /// <summary>Goes on to the next coach who needs a contract.</summary>
    void FinishRenewal(string answer)
    {
        Commit(answer);
        ShowRole(FirstExpiredRole ?? Role);
    }

    void Finish(string message)
    {
        Commit(message);
        ShowGroup(roles.SelectedIndex);
    }
}
