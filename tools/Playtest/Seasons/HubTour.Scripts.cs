namespace ZentrikFootball.Playtest;

// The legs of the tour. Each begins and ends on one of the hub's four tabs.
public sealed partial class HubTour
{
    const string Start = """
        click Franchise
        picture slots
        click Delete
        picture slots-delete
        click Keep
        click Start
        picture choose-club
        click Back
        click Continue
        until Front Office
        picture dashboard
        """;

    const string SeasonCards = """
        click Standings
        picture standings
        click Tier 1
        picture standings-tier-1
        click Back
        click Schedule
        """;

    const string OffseasonCards = """
        click Player progression
        picture progression
        click Back
        click Retired players
        picture retirements
        click Back
        click Season summary
        picture standings
        click Back
        click Champions
        """;

    const string Schedule = """
        click My team
        picture schedule-team
        click League
        picture schedule-league
        click Previous week
        if Summary: click Summary; picture game-summary; click Close
        click Playoffs
        picture schedule-playoffs
        click Change tier
        click Change tier
        picture schedule-playoffs-other-tier
        click Back
        """;

    const string Statistics = """
        click Awards
        click Weekly
        picture awards-weekly
        click Yearly
        picture awards-yearly
        click Back
        click Statistics
        picture statistics
        click Franchise records
        picture franchise-records
        click Back
        click Team statistics
        picture team-statistics
        move 800 500
        wheel -30
        picture team-statistics-scrolled
        click Back
        click League leaders
        picture league-leaders
        click QB RATING
        picture league-leaders-list
        click Close
        click Defense
        picture league-leaders-defense
        click Back
        click Team leaders
        picture player-statistics
        click Defense
        picture player-statistics-defense
        click Back
        """;

    const string Personnel = """
        click Personnel
        picture personnel
        click Depth chart
        picture depth-chart
        click Back
        click Contracts
        picture contracts
        click Release
        picture contracts-release
        click Cancel
        click Sign all unsigned
        picture contracts-sign-all
        click Cancel
        click Release all unsigned
        picture contracts-release-all
        click Cancel
        click Back
        click Practice squad
        picture practice-squad
        click Back
        click Free agency
        click OL
        picture free-agency
        move 800 500
        wheel -30
        picture free-agency-scrolled
        click Offer contract
        picture free-agency-offer
        repeat until OFFER REJECTED
        click Lower salary
        click Lower salary
        if $500,000: click Make offer
        end
        picture free-agency-refused
        click Cancel
        click Back
        click Injury report
        picture injury-report
        click Back
        click Team morale
        picture team-morale
        click Back
        """;

    const string Trades = """
        click Trades
        picture trades
        click ADD TRADE ITEM
        picture trades-item
        click Player
        click K
        picture trades-players
        if Nobody at this position: click DL
        click Add to trade
        click ADD TRADE ITEM #4
        click Player
        click Add to trade
        click ADD TRADE ITEM #4
        click Player
        click WR
        click Add to trade
        click Offer trade
        picture trades-refused
        click Back
        """;

    const string FrontOffice = """
        click Front Office
        picture front-office
        click Practice
        click more PASSING
        picture practice
        click Back
        click Facilities
        picture facilities
        click Rehab facilities
        click Sauna
        if Install for: click Install for; picture facilities-purchase; click Cancel
        click Back
        click Finances
        picture finances
        click Back
        click Front Office
        click Scouting
        picture scouting
        click Change focus
        picture scouting-focus
        click Done
        click National report
        if Purchase: picture scouting-purchase; click Purchase
        picture scouting-report
        click Back
        click Back
        """;

    const string Staff = """
        click Coaching staff
        picture coaching-staff
        click Coordinators
        click HEAD COACH
        repeat until Under contract
        key Down
        end
        click Hire new
        picture coaching-staff-hire
        click Offer contract
        picture coaching-staff-offer
        repeat until Replace coach
        click Raise salary
        click Make offer
        end
        picture coaching-staff-replace
        click Cancel
        click Cancel
        click Back
        click Release
        picture coaching-staff-release
        click Release coach
        picture coaching-staff-vacant
        click Assign new
        picture coaching-staff-promote
        click Back
        click Back
        """;

    const string Draft = """
        click Draft
        until Team guide
        picture draft-players
        click OL
        move 800 500
        wheel -30
        picture draft-players-scrolled
        click Team guide
        picture draft-guide
        click Team summary
        picture draft-picks
        click Draft summary
        picture draft-summary
        click Back
        """;

    const string TradedPicks = """
        click Personnel
        click Trades
        click ADD TRADE ITEM
        click Draft pick
        picture trades-picks
        click 1ST ROUND
        click ADD TRADE ITEM #4
        click Draft pick
        click 7TH ROUND
        picture trades-offer
        click Offer trade
        picture trades-accepted
        click Back
        """;

    const string ShortRoster = """
        click Depth chart
        point 200 260
        click Send to practice squad
        picture depth-chart-sent
        click Back
        picture personnel-short
        click Practice squad
        picture practice-squad-filled
        click Back
        click Dashboard
        picture dashboard-short
        click Simulate
        picture roster-warning
        click OK
        """;

    const string FirstPick = """
        click Draft
        click Draft player
        picture draft-confirm
        click Draft him
        picture draft-next-pick
        click Team summary
        picture draft-picks-made
        click Draft players
        """;

    const string NextPick = """
        wait .5
        click Draft player
        click Draft him
        """;

    const string Signings = """
        picture dashboard-after-draft
        click Sign players
        picture contracts-after-draft
        click Sign all unsigned
        click Accept all
        picture contracts-signed
        if Accept all: click Cancel
        click Back
        picture dashboard-after-signing
        click Front Office
        picture front-office-offseason
        """;
}
